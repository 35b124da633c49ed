namespace VEM.Popup;

public interface IPopupWebViewModel : IPopupModel
{
    string[] SeNames { get; }
    string URL { get; }
    string Title { get; }
}

/// <summary>A page of the server under a title.</summary>
public class PopupWebViewModel(PopupLayer layer, PopupButton[] buttons, bool autoHide = true)
    : PopupModel(layer, buttons, autoHide),
        IPopupWebViewModel
{
    public string URL { get; private set; } = "";
    public string Title { get; private set; } = "";

    public void SetURL(string url) => URL = url;

    public void SetTitle(string title) => Title = title;
}
