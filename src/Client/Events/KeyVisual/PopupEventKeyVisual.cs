namespace VEM.Events;

public sealed class PopupEventKeyVisualView : PopupViewBase
{
    [FromTemplate]
    SpriteView KvSprite = null!;

    [FromTemplate]
    SpriteView LogoSprite = null!;

    [FromTemplate]
    Place logoRoot = null!;

    [FromTemplate]
    TimelinePlayer settling = null!;

    public async Task UpdateSprite(PopupEventKeyVisualModel model)
    {
        logoRoot.Object.SetActive(model.LogoPlace is not null);
        logoRoot.LocalPosition = new(model.LogoPlace ?? default, 0);
        await Task.WhenAll(
            KvSprite.UpdateRender(model.StillPath),
            LogoSprite.UpdateRender(model.LogoPlace is null ? null : model.LogoPath)
        );
        if (!Gone.IsCancellationRequested)
            settling.Play();
    }
}
