namespace VEM.Novel;

/// <summary>The groups of layers, from back to front.</summary>
public enum LayerType
{
    Bg,
    Chara,
    Sprite,
    Title,
}

public enum GraphicType
{
    Picture,
    Template,
    Skeleton,
    SkeletonStill,
}

public sealed record LayerInfo(string Name, LayerType Type, Vector2 Position, float Order);

/// <summary>Something that can be drawn.</summary>
/// <param name="Offset">Its position within its object.</param>
/// <param name="Light">For a background: the colour of its light on the characters.</param>
public sealed record GraphicInfo(string FileName, GraphicType Type, Vector2 Offset, float Scale, float? Fade, SKColor Light);

/// <param name="Name">The text of the name plate. Characters with the same name are one person in different clothes.</param>
/// <param name="Figure">Null for a character who is never visible.</param>
/// <param name="Voice">The prefix of her voice files; empty if she has none.</param>
public sealed record CharacterInfo(string Name, GraphicInfo? Figure, SKColor Color, string Voice);

/// <param name="Voices">The numbers of the voices for this face.</param>
public sealed record FaceInfo(string Skin, string[] Voices);

/// <param name="Clip">A clip of the template for objects.</param>
public sealed record GestureInfo(string Clip);

/// <param name="LoopFileName">The file that is played after the first one and repeats; empty if there is only one.</param>
public sealed record SoundInfo(string FileName, string LoopFileName);
