using VEM.Server;

namespace VEM.Tests;

static class KnownEvents
{
    /// <summary>Marks the event as visited before, so that neither its introduction nor a guide appears.</summary>
    public static EventVisit Know(this EventVisit visit)
    {
        visit.TakeFirstView();
        if (StoryTable.Find(visit.Event.Id) is { } story)
            visit.Call.Player.Get<StoryBook>().Read.Add(story.Episodes[0].Id);
        foreach (SubTutorialSceneType guide in Enum.GetValues<SubTutorialSceneType>())
            GameManager.Instance.SetSubTutorialFlgs(guide, true);
        return visit;
    }
}
