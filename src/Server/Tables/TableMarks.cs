namespace VEM.Server;

/// <summary>
/// Marks a value of a table, or each value of a list or dictionary, as the key of a row in another table. 0, an empty text and null mean
/// "none". Rewards are checked without this attribute.
/// </summary>
/// <param name="table">A static class whose <c>Find</c> method takes the key, such as <see cref="ItemTable"/>.</param>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property, AllowMultiple = true)]
public sealed class KeyOfAttribute(Type table) : Attribute
{
    public Type Table => table;

    /// <summary>Whether the keys of a dictionary are checked, instead of its values.</summary>
    public bool Keys { get; init; }
}

/// <summary>Marks a value of a table, or each value of a list or dictionary, as the name of a picture, a sound or a movie.</summary>
/// <param name="paths">
/// Paths below <c>Assets/AssetBundles</c>, where <c>{0}</c> stands for the value. The file must exist at one of them.
/// </param>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property, AllowMultiple = true)]
public sealed class AssetAttribute(params string[] paths) : Attribute
{
    public const string Background = "Sprites/Bg/OutGame/HighQuality/{0}.png";
    public const string Music = "Sound/Bgm/{0}.ogg";
    public const string Portrait = "Sprites/Chara/Thumb_005/L/chara_{0}_1_1.png";

    public string[] KeysOf(object value) => [.. paths.Select(path => $"Assets/AssetBundles/{string.Format(path, value)}")];
}
