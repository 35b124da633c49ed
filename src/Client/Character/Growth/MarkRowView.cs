namespace VEM.Character;

/// <summary>A row of marks for stars, level limits or core levels. The mark that was gained last can be highlighted.</summary>
[FromTemplate]
public sealed class MarkRowView : Component
{
    SceneObject[] marks = [];
    SceneObject[] lights = [];
    SceneObject[] accents = [];

    /// <param name="count">The number of marks; 0 hides the row.</param>
    /// <param name="isGained">Whether the last lit mark is new.</param>
    public void UpdateView(int lit, int count, bool isGained = false)
    {
        Object.SetActive(count > 0);
        foreach ((int index, SceneObject mark) in marks.Index())
        {
            bool isNew = isGained && index == lit - 1;
            mark.SetActive(index < count);
            lights[index].SetActive(index < lit && !isNew);
            accents[index].SetActive(isNew);
        }
    }
}
