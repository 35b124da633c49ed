namespace VEM.Widgets;

/// <summary>A character's icon in portrait shape, with names and power.</summary>
[FromTemplate]
public class TallIconView : CommonIconView
{
    List<(Image Image, SKColor Color)>? images;

    VEMTextLabel nickNameText = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel powerText = null!;

    /// <summary>All that lies over the picture.</summary>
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

    /// <summary>Darkens all images below 1; 1 gives them back the colours that they had at the first call.</summary>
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
