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
/// <param name="Offset">Where it stands in its object.</param>
/// <param name="Light">Of a background: the colour that it casts on the characters.</param>
public sealed record GraphicInfo(string FileName, GraphicType Type, Vector2 Offset, float Scale, float? Fade, SKColor Light);

/// <param name="Name">What the name plate says. Characters of one name are one person in different clothes.</param>
/// <param name="Figure">Null for somebody who is only heard.</param>
/// <param name="Voice">How the names of her voice files begin; empty when she has none.</param>
public sealed record CharacterInfo(string Name, GraphicInfo? Figure, SKColor Color, string Voice);

/// <param name="Voices">The numbers of the voices that go with it.</param>
public sealed record FaceInfo(string Skin, string[] Voices);

/// <param name="Clip">A clip of the template from which all objects are made.</param>
public sealed record GestureInfo(string Clip);

/// <param name="LoopFileName">What follows the first file and goes round; empty when there is only one.</param>
public sealed record SoundInfo(string FileName, string LoopFileName);
