namespace VEM.Server;

/// <summary>
/// Says that a value of a table, or each value of a list or dictionary, is the key of a row elsewhere. 0, an empty text and null
/// mean none. Rewards are checked without a mark.
/// </summary>
/// <param name="table">A static class whose <c>Find</c> takes the key, such as <see cref="ItemTable"/>.</param>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property)]
public sealed class KeyOfAttribute(Type table) : Attribute
{
    public Type Table => table;

    /// <summary>The keys of a dictionary are meant, not its values.</summary>
    public bool Keys { get; init; }
}

/// <summary>Says that a value of a table, or each value of a list or dictionary, names a picture, a sound or a movie.</summary>
/// <param name="paths">Below <c>Assets/AssetBundles</c>, with <c>{0}</c> for the value; it must be at one of them.</param>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property, AllowMultiple = true)]
public sealed class AssetAttribute(params string[] paths) : Attribute
{
    public const string Background = "Sprites/Bg/OutGame/HighQuality/{0}.png";
    public const string Music = "Sound/Bgm/{0}.ogg";
    public const string Portrait = "Sprites/Chara/Thumb_005/L/chara_{0}_1_1.png";

    public string[] KeysOf(object value) => [.. paths.Select(path => $"Assets/AssetBundles/{string.Format(path, value)}")];
}
