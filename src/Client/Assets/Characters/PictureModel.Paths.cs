/*
 * Derives asset paths from the model's id, form and flags at the moment of the call, so a path
 * kept from before a change is out of date. The portrait's layers go through Part, which adds a
 * suffix to the character's name in the folder of the current quality. Character thumbnails
 * combine a folder for the type with ThumbName. Id 0 stands for no character.
 */
namespace VEM.Assets;

public partial class PictureModel
{
    const string Thumbs = "Assets/AssetBundles/Sprites/Chara/";

    public string? GetCharaPath() => Id.Value == 0 ? null : Part(Transformed.Value ? "_m1" : "_m0");

    public string? GetSisterPath() => Id.Value == 0 ? null : LoadSisterSkeleton.GetSisterSkeletonPath(Id.Value);

    public string? GetSDCharaPath() => Id.Value == 0 ? null : LoadCharacterSkeleton.GetSDCharacterSkeletonPath(Id.Value);

    public string? GetFrontEffectPath() => Effect("_f");

    public string? GetBackEffectPath() => Effect("_b");

    public string? GetBack2EffectPath() => Effect("_b2");

    /// <summary>
    /// As with the effects, the flag makes no difference for other ids; UpdateCard in the view
    /// checks it before loading.
    /// </summary>
    public string? GetCardPath() => HasCard.Value && Id.Value == 0 ? null : Part("_c");

    /// <summary>
    /// Returns the path of an effect, even if <see cref="HasEffect"/> is false: the view decides whether to show the effect.
    /// </summary>
    string? Effect(string suffix) => HasEffect.Value && Id.Value == 0 ? null : Part(suffix);

    string Part(string suffix) => LoadCharacterSkeleton.GetCharacterSkeletonPath(Id.Value, suffix);

    /// <summary>
    /// Null paths are dropped, and the second back effect is not in the list.
    /// </summary>
    public List<string> GetCharaPathList() =>
        [.. new[] { GetCharaPath(), GetFrontEffectPath(), GetBackEffectPath(), GetCardPath() }.OfType<string>()];

    public string GetThumbPath(CharaThumbType type) =>
        type switch
        {
            CharaThumbType.TALL_A => $"{Thumbs}Thumb_004/a/chara_{ThumbName}",
            CharaThumbType.TALL_B => $"{Thumbs}Thumb_004/b/chara_{ThumbName}",
            CharaThumbType.ICON_L => $"{Thumbs}Thumb_005/L/chara_{ThumbName}",
            CharaThumbType.ICON_S => $"{Thumbs}Thumb_005/S/chara_{ThumbName}",
            _ => "",
        };

    public string GetSisterThumbPath(CharaThumbType type) =>
        type switch
        {
            CharaThumbType.ICON_L or CharaThumbType.ICON_S => TeamSisterUtility.GetPath(
                Id.Value,
                type,
                CharaViewType.Battle,
                CharaThumbPattern.Default
            ),
            CharaThumbType.SD_ICON => $"{Thumbs}Thumb_007/sd_{ThumbName}",
            _ => "",
        };

    /// <summary>
    /// Id 12, transformed, with Type_1 gives 12_2_2.png; in first form with another pattern it
    /// gives 12_1_1.png.
    /// </summary>
    string ThumbName => $"{Id.Value}_{(Transformed.Value ? 2 : 1)}_{(ThumbPattern.Value == CharaThumbPattern.Type_1 ? 2 : 1)}.png";
}
