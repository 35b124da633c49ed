using VEM.Events;
using VEM.SceneManagement;

namespace VEM.Harness;

public sealed partial class PlayHost
{
    /// <summary>Goes to an event's top as a link does. Its id is its kind and two more digits.</summary>
    public void OpenEvent(int questId) => GoTo(Presenter.Quest, ((QuestEventType)(questId / 100)).WayInto(questId));
}
