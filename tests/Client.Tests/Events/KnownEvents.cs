using VEM.Server;

namespace VEM.Tests;

static class KnownEvents
{
    /// <summary>The player has been there before: she has heard the opening, seen the picture, and read all guides.</summary>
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
