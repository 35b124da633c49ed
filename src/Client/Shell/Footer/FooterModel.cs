namespace VEM.Footer;

public interface IFooterModel
{
    ReadOnlyReactiveProperty<FooterBtnType> Selected { get; }
    IButtonModel[] FooterBtns { get; }
}

/// <summary>The state of the footer's buttons, and the id of the current music.</summary>
public class FooterModel : IFooterModel
{
    readonly ReactiveProperty<FooterBtnType> selected = new(FooterBtnType.Home);
    readonly ButtonModel[] footerBtns = [new(), new(), new(), new(), new(), new()];

    public ReadOnlyReactiveProperty<FooterBtnType> Selected => selected;
    public ButtonModel[] FooterBtns => footerBtns;
    IButtonModel[] IFooterModel.FooterBtns => footerBtns;
    public string? CurrentBgmId { get; set; }

    public void SetSelected(FooterBtnType type) => selected.Value = type;

    public bool GetChanged(FooterBtnType type) => selected.Value != type;
}
