namespace VEM.Character;

/// <summary>Shows the status values of a character or an enemy.</summary>
[FromTemplate]
public sealed class CharaStatusView : Component
{
    VEMTextLabel powerText = null!;

    [FromTemplate(Optional = true)]
    SceneObject? hpRoot;

    VEMTextLabel hpText = null!;
    VEMTextLabel exText = null!;
    VEMTextLabel waitText = null!;
    VEMTextLabel atkText = null!;
    VEMTextLabel criticalText = null!;
    VEMTextLabel exRecoverText = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? weightText;

    /// <summary>Shows a character's status values with the love bonus and her equipment.</summary>
    public void UpdateView(UnitModel unit)
    {
        StatusModel total = unit.GetTotalStatus();
        UpdateView(unit.Power, total with { Weight = total.Weight + unit.GetEquipParam(EquipParameterType.WEIGHT) });
    }

    public void UpdateView(int power, StatusModel status)
    {
        powerText.SetText($"{power}");
        hpRoot?.SetActive(status.Hp > 0);
        hpText.SetText($"{status.Hp}");
        exText.SetText($"{status.InitExGauge}");
        waitText.SetText(WithUnit(status.MinWait == status.MaxWait ? $"{status.MinWait}" : $"{status.MinWait}〜{status.MaxWait}", "CT"));
        atkText.SetText($"{status.Attack}");
        criticalText.SetText(WithUnit(status.GetStatusTypeText(TeamStatusType.Critical), "%"));
        exRecoverText.SetText($"{status.RecoverEx}");
        weightText?.SetText($"{status.Weight}");
    }

    static string WithUnit(string figure, string unit) => $"{figure}<size=-4>{unit}</size>";
}
