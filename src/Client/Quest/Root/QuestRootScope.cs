namespace VEM.Quest;

public sealed class QuestRootScope : ScreenScope<QuestRootModel, QuestRootView, QuestRootPresenter>;
