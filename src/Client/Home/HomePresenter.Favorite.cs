namespace VEM.Home;

// Who stands on the screen.
public sealed partial class HomePresenter;
