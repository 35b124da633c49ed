namespace VEM.Equipment;

[FromTemplate]
public sealed class EquipLimitBreakView : Component
{
    /// <summary>One star for each possible limit break. The stars of completed limit breaks are visible.</summary>
    List<SceneObject> litStars = [];

    List<SceneObject> chosenStars = [];

    [FromTemplate]
    public ListView List { get; private set; } = null!;

    [FromTemplate]
    public EquipCoinCostView Cost { get; private set; } = null!;

    public float ScrollPosition => List.GetScrollRect().VerticalPosition;

    public void ShowStars(int done, int chosen)
    {
        foreach (var (index, star) in litStars.Index())
        {
            star.SetActive(index < done);
            chosenStars[index].SetActive(index >= done && index < done + chosen);
        }
    }
}
