namespace VEM.PictureBook;

public sealed class PictureBookLifetimeScope : ScreenScope<PictureBookRootModel, PictureBookRootView, PictureBookRootPresenter>;
