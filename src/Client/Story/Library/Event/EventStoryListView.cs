namespace VEM.Story;

public sealed class EventStoryListView : StoryListViewBase;
