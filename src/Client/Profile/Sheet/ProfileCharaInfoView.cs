namespace VEM.Profile;

/// <summary>The favourite character: her portrait, her name plate, and the player's icon as others see it.</summary>
[FromTemplate]
public sealed class ProfileCharaInfoView : Component
{
    string? shownPath;

    CharacterView charaView = null!;
    DetailNameView namePlate = null!;
    RarityView rarityView = null!;
    CommonIconView favoriteIconView = null!;

    public Observable<CustomEventData> OnClickFavoriteIconView => favoriteIconView.OnClick;

    public void Initialize() => favoriteIconView.Initialize(CustomeEventType.Click);

    public Task UpdateView(ProfileDataModel profile)
    {
        UnitModel unit = profile.ProfileUnit;
        namePlate.UpdateView(unit, unit.NickName);
        rarityView.UpdateRarity(unit.Rarity, unit.MaxRarity, isForceActive: false);
        // Leave out the rarity, because its border could be mistaken for an icon frame.
        CharaViewType uniform = unit.Picture.GetTransformedValue() ? CharaViewType.Battle : CharaViewType.Unitform;
        UnitModel bare = ProfilePreviewIconModel.Pictured(unit.GetIdValue(), unit.Picture.GetIdValue(), (int)uniform);
        Task icon = favoriteIconView.UpdatePlayer(new ProfilePreviewIconModel(bare, profile.ProfileIconFrame));
        // If only a text has changed, keep the portrait, so that its animation doesn't start again.
        if (unit.Picture.GetCharaPath() == shownPath)
            return icon;
        shownPath = unit.Picture.GetCharaPath();
        return Task.WhenAll(icon, charaView.Show(unit.Picture));
    }
}
