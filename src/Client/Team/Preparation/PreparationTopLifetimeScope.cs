namespace VEM.Team;

public sealed class PreparationTopLifetimeScope : ScreenScope<PreparationTopModel, PreapartionTopView, PreparationTopPresenter>;
