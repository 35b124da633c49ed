namespace VEM.Popup;

public enum PopupLayer
{
    First = 0,
    Second = 1,
    Third = 2,
    MAX = 3,
}

public static class PopupController
{
    static readonly SceneObject?[] layers = new SceneObject?[3];

    public static void Setup(SceneObject? firstLayer, SceneObject? secondLayer, SceneObject? thirdLayer) =>
        (layers[0], layers[1], layers[2]) = (firstLayer, secondLayer, thirdLayer);

    public static SceneObject? GetLayer(PopupLayer layer) => layers[(int)layer];

    public static Task<Observable<IPopupData>> Show<T>(IPopupModel model, bool immediately = false, Action? OpenedCallBack = null)
        where T : PopupPresenterBase, new() => Task.FromResult(Observable.Empty<IPopupData>());

    public static Task HideAll(bool immediately = false) => Task.CompletedTask;
}
