namespace VEM.Widgets;

/// <summary>A character's icon in portrait format, with names and power.</summary>
[FromTemplate]
public class TallIconView : CommonIconView
{
    List<(Image Image, SKColor Color)>? images;

    VEMTextLabel nickNameText = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel powerText = null!;

    /// <summary>The parent of everything that is drawn over the picture.</summary>
    SceneObject elementsRoot = null!;

    public void UpdateNickNameText(string? text) => nickNameText.SetTextOrHide(text);

    public void UpdateNameText(string? text) => nameText.SetTextOrHide(text);

    public void UpdatePowerText(string? text) => powerText.SetTextOrHide(text);

    public void UpdateNickNameTextColor(SKColor color) => nickNameText.SetColor(color);

    public void UpdateNameTextColor(SKColor color) => nameText.SetColor(color);

    public void UpdateAttackTextColor(SKColor color) => powerText.SetColor(color);

    public void UpdateElementsHide() => elementsRoot.SetActive(false);

    public void SetIsNew(bool isNew) => UpdateNewBadge(isNew);

    public void SetNotice(bool notice) => UpdateNoticeBadge(notice);

    /// <summary>Multiplies the brightness of all images by a rate from 0 to 1. At 1 they have their original colours.</summary>
    public void UpdateColorRate(float rate)
    {
        images ??= [.. Object.GetAllInChildren<Image>().Select(image => (image, image.Color))];
        foreach (var (image, color) in images)
            image.Color = new SKColor((byte)(color.Red * rate), (byte)(color.Green * rate), (byte)(color.Blue * rate));
    }

    public override void UpdateToBlank()
    {
        base.UpdateToBlank();
        UpdateNickNameText("");
        UpdateNameText("");
        UpdatePowerText("");
    }
}
