namespace VEM.Home;

/// <summary>The large card that shows the character at one position of the home screen.</summary>
[FromTemplate]
public sealed class FavoriteChara : Component
{
    TallIconView tallIconView = null!;

    /// <summary>The picture that is shown if the game chooses the character.</summary>
    SceneObject anybody = null!;

    (int Illust, CharaViewType ViewType)? current;

    /// <param name="unit">The character, or null if the game chooses.</param>
    public async Task UpdateView(FavoritUnitModel? unit, CharaViewType viewType)
    {
        (int, CharaViewType) next = (unit?.UnitIllustId ?? 0, viewType);
        if (next == current)
            return;
        current = next;
        if (unit is null or { UnitId: 0 })
        {
            tallIconView.UpdateToBlank();
            tallIconView.UpdateNameText("おまかせ");
            anybody.SetActive(true);
            return;
        }
        // Keep the old portrait until the new one is loaded.
        string path = unit.GetTallPath(viewType);
        using IDisposableAsset<Sprite>? picture = await AssetWrapper<Sprite>.Load(path, Gone);
        if (next != current || IsDestroyed)
            return;
        anybody.SetActive(false);
        tallIconView.UpdateNameText(unit.CharacterName);
        tallIconView.UpdateNickNameText(unit.UnitName);
        tallIconView.UpdatePowerText("");
        await tallIconView.UpdateIcon(path, 0, 0, unit.Rarity, isCommon: false);
    }
}
