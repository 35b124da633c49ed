/*
 * Carries a popup's index and a button id as its answer.
 */
namespace VEM.Popup;

public interface IPopupData
{
    int Idx { get; }
    int BtnId { get; }
    int param { get; }
    int Type { get; }
}
