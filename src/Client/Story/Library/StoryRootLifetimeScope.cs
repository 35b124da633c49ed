namespace VEM.Story;

public sealed class StoryRootLifetimeScope : ScreenScope<StoryRootModel, StoryRootView, StoryRootPresenter>;
