namespace VEM.Character;

/// <summary>What a skill takes of the EX gauge: a number, and as many of the gauge's segments.</summary>
[FromTemplate]
public sealed class ExCostView : Component
{
    VEMTextLabel UseExText = null!;

    /// <summary>Each has its own part of the range.</summary>
    Slider[] ExGauges = [];

    SceneObject AllGauge = null!;

    public void UpdateView(int cost)
    {
        bool isAll = cost == SkillModel.AllUseExNum;
        UseExText.SetText(isAll ? "ALL" : $"{cost}");
        AllGauge.SetActive(isAll);
        foreach (Slider segment in ExGauges)
        {
            segment.Value = cost;
            segment.Object.SetActive(!isAll);
        }
    }
}
