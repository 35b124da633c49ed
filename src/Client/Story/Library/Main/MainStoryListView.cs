namespace VEM.Story;

public sealed class MainStoryListView : StoryListViewBase;
