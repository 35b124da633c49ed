namespace VEM.Events;

/// <summary>A lent character and what she has earned, or an empty place for one.</summary>
[FromTemplate]
public sealed class PopupWorldRaidEventRentalRegisterItemView : Component
{
    const int HoursADay = 24;

    ButtonWrapper clickTrigger = null!;
    SceneObject plusIcon = null!;

    /// <summary>Shows what a character would earn if she were lent in this empty place.</summary>
    SceneObject offer = null!;

    /// <summary>The character that is suggested for an empty place.</summary>
    SceneObject offered = null!;

    CommonIconView offeredIcon = null!;
    VEMTextLabel offeredText = null!;

    /// <summary>The parts that invite the player to choose another character.</summary>
    SceneObject[] invitations = [];

    SceneObject[] rentalDetailRoot = [];
    CommonIconView charaIconView = null!;
    VEMTextLabel nickNameText = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel powerText = null!;
    VEMTextLabel elapsedTimeText = null!;
    VEMTextLabel earnCurrencyText = null!;
    SkillIconView[] skillIcons = [];

    /// <summary>The levels below the skills' icons.</summary>
    VEMTextLabel[] lvTexts = [];

    ButtonWrapper earnBtn = null!;

    public Observable<Unit> OnClickChara => clickTrigger.OnClick;
    public Observable<Unit> OnClickEarnBtn => earnBtn.OnClick;

    /// <param name="unit">The lent character; null for an empty place.</param>
    /// <param name="free">The character to suggest for an empty place.</param>
    public void UpdateView(RentalUnitEntity? unit, UnitEntity? free, bool isEventEnd)
    {
        clickTrigger.UpdateInteractable(!isEventEnd);
        plusIcon.SetActive(unit is null);
        offer.SetActive(unit is null && !isEventEnd);
        Array.ForEach(invitations, part => part.SetActive(!isEventEnd));
        Array.ForEach(rentalDetailRoot, part => part.SetActive(unit is not null));
        if (unit is null)
        {
            Suggest(free);
            return;
        }
        charaIconView.UpdateIcon(FaceOf(unit.unit_illust_id), unit.unit_id, type: 0, unit.rarity, isCommon: false).Forget();
        nickNameText.SetText(unit.unit_name);
        nameText.SetText(unit.character_name);
        powerText.SetText($"{unit.power}");
        elapsedTimeText.SetText($"{unit.passed_time / HoursADay}日{unit.passed_time % HoursADay}時間");
        earnCurrencyText.SetText($"{unit.total_reward_currency}");
        earnBtn.UpdateInteractable(unit.total_reward_currency > 0);
        foreach (var (place, icon) in skillIcons.Index())
            ShowSkill(icon, lvTexts[place], unit.skill_data.ElementAtOrDefault(place));
    }

    void Suggest(UnitEntity? free)
    {
        offered.SetActive(free is not null);
        offeredText.SetTextOrHide(free is null ? "" : $"おすすめ：{free.character_name}（戦力{free.power}）");
        if (free is not null)
            offeredIcon.UpdateIcon(FaceOf(free.unit_illust_id), free.unit_id, type: 0, free.rarity, isCommon: false).Forget();
    }

    static string FaceOf(int illust) => $"Assets/AssetBundles/Sprites/Chara/Thumb_005/L/chara_{illust}_2_1.png";

    static void ShowSkill(SkillIconView icon, VEMTextLabel level, RentalUnitSkillEntity? skill)
    {
        icon.Object.SetActive(skill is not null);
        level.SetTextOrHide(skill?.is_unlock > 0 ? $"Lv{skill.lv}/{skill.max_lv}" : "");
        if (skill is not null)
            icon.UpdateView(skill.icon_id, isUnlocked: skill.is_unlock.IsSet());
    }
}
