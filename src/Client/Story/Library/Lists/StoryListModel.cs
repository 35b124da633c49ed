namespace VEM.Story;

public class StoryListModel : IModel
{
    /// <summary>In the server's order.</summary>
    public StoryModel[] StoryModels { get; set; } = [];

    /// <summary>The story whose episodes show; null while the stories do.</summary>
    public StoryModel? Selected { get; set; }

    public StoryModel? Find(int? storyId) => Array.Find(StoryModels, story => story.StoryId == storyId);
}
