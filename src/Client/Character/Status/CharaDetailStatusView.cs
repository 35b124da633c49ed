namespace VEM.Character;

/// <summary>The first page of a character's detail screen: her levels, status values, skills, abilities and equipment.</summary>
[FromTemplate]
public sealed class CharaDetailStatusView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Status/CharaDetailStatus.prefab";

    CharaLevelView lvView = null!;
    CharaLevelView loveLvView = null!;
    ScrollingText abilityText = null!;
    SceneObject abilityNone = null!;
    SceneObject AbilityLock = null!;
    VEMTextLabel AbilityLockText = null!;

    /// <summary>The icons of weapon, armour and ornament.</summary>
    EquipCommonIconView[] equipIcon = [];

    CustomEventView[] equipButtons = [];

    [FromTemplate]
    public StatusSwitchView Figures { get; private set; } = null!;

    [FromTemplate]
    public CharaSkillView CharaSkillView { get; private set; } = null!;

    /// <summary>
    /// The button that shows the details of the equipment. It is hidden until <see cref="SetActiveEquipDetail"/> shows it.
    /// </summary>
    [FromTemplate]
    public ButtonWrapper EquipDetailButton { get; private set; } = null!;

    /// <summary>Raised when an equipment slot is touched. The event's id is the slot's <see cref="EquipPartType"/>.</summary>
    public Observable<CustomEventData> OnClickEquip => equipButtons.Select(slot => slot.OnClick).Merge();

    /// <inheritdoc cref="OnClickEquip"/>
    public Observable<CustomEventData> OnHoldEquip => equipButtons.Select(slot => slot.OnHold_S).Merge();

    protected override void Start()
    {
        EquipDetailButton.Initialize();
        foreach ((int slot, CustomEventView area) in equipButtons.Index())
        {
            area.Initialize(CustomeEventType.Click, CustomeEventType.Hold_S);
            area.UpdateView((int)PartOf(slot), type: 0);
        }
    }

    public void SetActiveEquipDetail(bool isShown) => EquipDetailButton.Object.SetActive(isShown);

    /// <summary>Clears the page, and switches to the status values.</summary>
    public void AllClear()
    {
        var nobody = new UnitModel();
        UpdateView(nobody);
        Figures.ShowFigures();
    }

    public void UpdateView(UnitModel unit)
    {
        lvView.UpdateView(unit.Growth);
        lvView.UpdateLimitView(unit.LvLimitCount);
        loveLvView.UpdateView(unit.LoveGrowth);
        Figures.StatusView.UpdateView(unit);
        Figures.ResistView.UpdateResistView(unit.Resist);
        CharaSkillView.UpdateSkills(unit.Skills);
        UpdateAbilities(unit.Abilitys);
        UpdateEquip(unit.Equips);
    }

    void UpdateAbilities(IReadOnlyList<AbilityModel> abilities)
    {
        abilityText.SetText(string.Join('\n', abilities.Select(TextOf)));
        abilityNone.SetActive(abilities.Count == 0);
        AbilityLock.SetActive(abilities is [{ IsUnlock: false }, ..]);
        AbilityLockText.SetText(abilities is [var first, ..] ? first.UnlockCondition : "");

        // The lock covers only the first ability. Mark the later ones, so that they don't look unlocked.
        static string TextOf(AbilityModel ability, int index) =>
            index == 0 || ability.IsUnlock ? ability.Detail : $"<color=#8a90ac>【{ability.UnlockCondition}】\n{ability.Detail}</color>";
    }

    void UpdateEquip(IReadOnlyList<EquipDataModel> worn)
    {
        foreach ((int slot, EquipCommonIconView icon) in equipIcon.Index())
        {
            EquipDataModel? piece = worn.LastOrDefault(each => each.EquipPart == PartOf(slot));
            icon.Object.SetActive(piece is not null);
            if (piece is null)
                continue;
            icon.Show(piece).Forget();
            // Remove the mark for worn pieces: here all are worn, and it would only cover the icon.
            icon.UpdateHasReceived(received: false);
        }
    }

    static EquipPartType PartOf(int slot) => EquipPartType.Weapon + slot;
}
