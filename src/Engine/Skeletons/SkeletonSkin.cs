namespace VEM.Engine;

/// <summary>A named set of pictures for a skeleton's slots, such as a face.</summary>
public sealed class SkeletonSkin
{
    readonly Dictionary<(int Slot, string Name), SkeletonAttachment> attachments = [];

    internal SkeletonSkin(string name) => Name = name;

    public string Name { get; }

    internal void Add(int slot, string name, SkeletonAttachment attachment) => attachments.Add((slot, name), attachment);

    internal SkeletonAttachment? Find(int slot, string name) => attachments.GetValueOrDefault((slot, name));
}
