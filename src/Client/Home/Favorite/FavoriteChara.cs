namespace VEM.Home;

/// <summary>The large card of the character at one place.</summary>
public sealed class FavoriteChara : Component, IDisposable
{
    [FromTemplate]
    TallIconView tallIconView = null!;

    (int Illust, CharaViewType ViewType)? current;

    /// <param name="unit">None for a place that the game fills as it likes.</param>
    public void UpdateView(FavoritUnitModel? unit, CharaViewType viewType)
    {
        (int, CharaViewType) next = (unit?.UnitIllustId ?? 0, viewType);
        if (next == current)
            return;
        current = next;
        if (unit is null or { UnitId: 0 })
        {
            tallIconView.UpdateToBlank();
            tallIconView.UpdateNameText("おまかせ");
            return;
        }
        tallIconView.UpdateIcon(unit.GetTallPath(viewType), 0, 0, unit.Rarity, false).Forget();
        tallIconView.UpdateNameText(unit.CharacterName);
        tallIconView.UpdateNickNameText(unit.UnitName);
        tallIconView.UpdatePowerText("");
    }

    public void Dispose() => tallIconView.Dispose();
}
