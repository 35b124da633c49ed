/*
 * Keeps the towers from the fetched result in the order of their gates, and lets go of them on
 * Dispose.
 */
namespace VEM.Quest;

public sealed class FinisQuestGateModel : IModel
{
    /// <summary>In the order of the gates.</summary>
    public FinisTowerListEntity[] Towers { get; private set; } = [];

    public void InjectData(FinisTowerListRepository repository) => Towers = repository.result.tower_list;

    public void Dispose() => Towers = [];
}
