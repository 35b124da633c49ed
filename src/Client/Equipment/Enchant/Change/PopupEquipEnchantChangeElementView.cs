namespace VEM.Equipment;

/// <summary>An enchantment. Blinking marks show whether it is selected, and which parts of it will change.</summary>
[FromTemplate]
public sealed class PopupEquipEnchantChangeElementView : Component
{
    CustomEventView eventView = null!;
    EquipEnchantElementView element = null!;
    CursorFlash selectCursorFlash = null!;
    CursorFlash effectIconCursorFlash = null!;
    CursorFlash gaugeCursorFlash = null!;

    public Observable<CustomEventData> OnClick => eventView.OnClick;

    protected override void Start() => eventView.Initialize(CustomeEventType.Click);

    public void Show(EquipEnchantFrameSkillPairModel? pair, EnchantTarget target, int row)
    {
        Object.SetActive(pair is not null);
        element.Show(pair, shines: false);
        Blink(selectCursorFlash, target.SelectIndex == row);
        Blink(effectIconCursorFlash, target.Covers(row) && !target.IsValueOnly);
        Blink(gaugeCursorFlash, target.Covers(row));
    }

    /// <summary>Shows or hides a mark. Restarts its animation each time, so that all marks blink at the same time.</summary>
    static void Blink(CursorFlash mark, bool isShown)
    {
        mark.Object.SetActive(isShown);
        mark.Initialize();
    }
}
