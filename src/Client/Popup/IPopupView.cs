/*
 * Opening a popup gives a stream of its answers, and closing takes one of them; the battle
 * variants can also ignore the time scale.
 */
namespace VEM.Popup;

/// <summary>Opens and closes a popup.</summary>
public interface IPopupView
{
    Task<Observable<IPopupData>> Show(bool immediately = false);
    Task<Observable<IPopupData>> ShowBattle(bool immediately = false, bool ignoreTimescale = false, int openType = 0);
    Task<IPopupData> HideBattle(IPopupData popupData, bool immediately = false, bool ignoreTimescale = false);
    Task<IPopupData> Hide(IPopupData popupData, bool immediately = false);
}
