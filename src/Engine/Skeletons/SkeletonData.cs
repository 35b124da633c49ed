using System.Collections.Immutable;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>The data that all figures of the same kind share: bones, slots, skins and animations. It owns its pictures.</summary>
public sealed class SkeletonData : IDisposable
{
    readonly SkeletonAtlas atlas;
    readonly Dictionary<string, SkeletonBone> bones;
    readonly Dictionary<string, SkeletonSkin> skins;
    readonly Dictionary<string, SkeletonAnimation> animations;

    internal SkeletonData(
        SkeletonAtlas atlas,
        ImmutableArray<SkeletonBone> bones,
        ImmutableArray<SkeletonSlot> slots,
        SkeletonPose setup,
        IEnumerable<SkeletonSkin> skins,
        IEnumerable<SkeletonAnimation> animations
    )
    {
        this.atlas = atlas;
        this.bones = bones.ToDictionary(bone => bone.Name);
        this.skins = skins.ToDictionary(skin => skin.Name);
        this.animations = animations.ToDictionary(animation => animation.Name);
        Bones = bones;
        Slots = slots;
        Setup = setup;
        DefaultSkin = FindSkin("default");
        IsSolid = slots.All(slot => slot.Blend == SKBlendMode.SrcOver);
    }

    /// <param name="json">The content of the skeleton's file.</param>
    /// <param name="atlas">Its pictures. The data owns them from now on.</param>
    public static SkeletonData Read(ReadOnlyMemory<byte> json, SkeletonAtlas atlas) => SkeletonReader.Read(json, atlas);

    public required string Name { get; init; }

    /// <summary>World units per unit of the drawing. All lengths of bones and pictures are in world units.</summary>
    public required float Scale { get; init; }

    /// <summary>Parents come before their children. The first bone is the root.</summary>
    public ImmutableArray<SkeletonBone> Bones { get; }

    public SkeletonBone Root => Bones[0];

    public IReadOnlyCollection<SkeletonAnimation> Animations => animations.Values;

    internal ImmutableArray<SkeletonSlot> Slots { get; }
    internal SkeletonPose Setup { get; }
    internal SkeletonSkin? DefaultSkin { get; }

    /// <summary>Whether all slots use the normal blend mode.</summary>
    internal bool IsSolid { get; }

    public SkeletonBone? FindBone(string? name) => Find(bones, name);

    public SkeletonSkin? FindSkin(string? name) => Find(skins, name);

    public SkeletonAnimation? FindAnimation(string? name) => Find(animations, name);

    /// <inheritdoc cref="SkeletonAtlas.UploadAhead"/>
    internal void UploadAhead() => atlas.UploadAhead();

    public void Dispose() => atlas.Dispose();

    static T? Find<T>(Dictionary<string, T> all, string? name)
        where T : class => name == null ? null : all.GetValueOrDefault(name);
}
