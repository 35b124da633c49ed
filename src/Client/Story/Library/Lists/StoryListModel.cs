namespace VEM.Story;

public class StoryListModel : IModel
{
    /// <summary>All stories, in the server's order.</summary>
    public StoryModel[] StoryModels { get; set; } = [];

    /// <summary>The story whose episodes are listed; null while the stories are listed.</summary>
    public StoryModel? Selected { get; set; }

    public StoryModel? Find(int? storyId) => Array.Find(StoryModels, story => story.StoryId == storyId);
}
