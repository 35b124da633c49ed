namespace VEM.Character;

/// <summary>The cost of a skill, as a number and as a part of the EX gauge.</summary>
[FromTemplate]
public sealed class ExCostView : Component
{
    VEMTextLabel UseExText = null!;

    /// <summary>The segments of the gauge. Each covers its own part of the range, so all get the same value.</summary>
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
