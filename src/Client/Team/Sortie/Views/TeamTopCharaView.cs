namespace VEM.Team;

/// <summary>One of a team's five places: a character's tall card, or the back of the card with its values.</summary>
[FromTemplate]
public sealed class TeamTopCharaView : Component
{
    /// <summary>The number of the equipment part for weapons.</summary>
    const int Weapon = 1;

    TallIconView card = null!;

    /// <summary>The sign on an empty place that invites the player to fill it.</summary>
    SceneObject signButton = null!;

    VEMTextLabel levelText = null!;
    SceneObject effectValueRoot = null!;
    VEMTextLabel effectValue = null!;
    TeamTopCharaTheme themeEffRoot = null!;
    SceneObject grayout = null!;
    SceneObject prohibitedGrayout = null!;
    TeamTopStatusView status = null!;

    bool isEmpty;
    bool showsStatus;

    public Observable<CustomEventData> OnClick => card.OnClick;
    public Observable<CustomEventData> OnHold => card.OnHold;

    public void Initialize() => card.Initialize(CustomeEventType.Click, CustomeEventType.Hold);

    /// <returns>Completes when the portrait is loaded, or has failed to load.</returns>
    public Task Show(UnitModel unit)
    {
        isEmpty = unit.GetIdValue() == 0;
        signButton.SetActive(isEmpty);
        levelText.SetTextOrHide(isEmpty ? "" : $"LV{unit.Growth.Lv}");
        effectValueRoot.SetActive(unit.ShownEffectRate > 0);
        effectValue.SetText($"{unit.ShownEffectRate}%");
        themeEffRoot.SetEffect(unit.ThemeEventBuffList);
        grayout.SetActive(unit.IsUsed && !unit.IsProhibited);
        prohibitedGrayout.SetActive(unit.IsProhibited);
        card.SetRentalMarkEnable(unit.FriendUserId > 0);
        card.UpdateEquipType(unit.SpEquipTypes.Count > 0 ? Weapon : 0, (int)unit.SpEquipTypes.FirstOrDefault());
        UpdateActiveStatus(showsStatus);
        if (isEmpty)
        {
            card.UpdateToBlank();
            return Task.CompletedTask;
        }
        status.Show(unit);
        return ShowCard(unit);
    }

    Task ShowCard(UnitModel unit)
    {
        card.UpdateNickNameText(unit.NickName);
        card.UpdateNameText(unit.Name);
        card.UpdatePowerText($"{unit.Power}");
        card.UpdateRarity(unit.Rarity, unit.MaxRarity);
        card.UpdateCoreLvIcon(unit.CoreLv);
        card.UpdateAttribute(unit.Attribute);
        card.UpdateCampImage(unit.Union);
        card.UpdateRoleImage(unit.Role);
        return card.UpdateIcon(
            unit.Picture.GetThumbPath(CharaThumbType.TALL_A),
            unit.GetIdValue(),
            unit.Type,
            unit.Rarity,
            isCommon: false
        );
    }

    /// <summary>Shows the character's values, or the portrait again. An empty place doesn't change.</summary>
    public void UpdateActiveStatus(bool isActive)
    {
        showsStatus = isActive;
        status.Object.SetActive(isActive && !isEmpty);
    }
}
