namespace VEM.Equipment;

/// <summary>Shows a kind of equipment, with one page for each phase of its growth. The first page follows the last one.</summary>
[FromTemplate]
public sealed class EquipPhasePages : Component
{
    EquipDataModel kind = new();

    EquipCommonIconView equipIcon = null!;
    SceneObject awakeLight = null!;
    EquipRiseTextView level = null!;
    VEMTextLabel limitBreakTitleText = null!;
    EquipRiseTextView limitBreak = null!;
    EquipParameterRows parameters = null!;
    EquipAbilityView ability = null!;
    ArrowButtonView arrows = null!;
    CarouselIndicator indicator = null!;

    /// <summary>The name of the page.</summary>
    VEMTextLabel LvText = null!;

    /// <summary>The names of all pages.</summary>
    [FromTemplate]
    string[] LvTexts = [];

    public int Phase { get; private set; }

    /// <summary>Raised with -1 for the previous page, and with 1 for the next one.</summary>
    public Observable<int> OnClickArrow => arrows.OnClick;

    /// <summary>
    /// Shows a kind of equipment at this phase of its growth, or at the last phase if there are fewer. The task ends when the picture is
    /// loaded.
    /// </summary>
    public Task Show(EquipDataModel kind, int phase = 0)
    {
        this.kind = kind;
        int count = kind.PhaseStatusDatas.Count;
        arrows.SetActiveArrow(count > 1);
        indicator.CreateIndicator(count, isNotDefaltSizeOver: false);
        return ShowPhase(Math.Max(0, Math.Min(phase, count - 1)));
    }

    public void Turn(int step)
    {
        int count = kind.PhaseStatusDatas.Count;
        ShowPhase((Phase + step + count) % count).Forget();
    }

    Task ShowPhase(int phase)
    {
        Phase = phase;
        EquipDataModel piece = kind.PhaseStatusDatas.ElementAtOrDefault(phase) is { } grown ? kind.AtPhase(grown) : kind;
        indicator.SetIndicator(phase);
        LvText.SetText(LvTexts[Math.Min(phase, LvTexts.Length - 1)]);
        level.SetText(piece.EquipLevel, piece.MaxEquipLevel);
        limitBreakTitleText.SetText(piece.IsEquipAwake ? "覚醒強化" : "上限解放");
        if (piece.IsEquipAwake)
            limitBreak.SetText(piece.ResonanceCount, piece.MaxResonanceCount);
        else
            limitBreak.SetText(piece.LimitBreakCount, piece.MaxLimitBreakCount);
        parameters.Show(piece);
        ability.Show(piece.EquipSkillData.SkillDetail);
        awakeLight.SetActive(piece.IsEquipAwake);
        return equipIcon.Show(piece);
    }
}
