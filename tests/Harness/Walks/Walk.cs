using System.Numerics;
using VEM.Character;
using VEM.Core;
using VEM.Engine;
using VEM.Gacha;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Title;

namespace VEM.Harness;

/// <summary>
/// Taps, drags and presses the back key anywhere on a screen and its popups. Whatever happens, the screen must still work afterwards. Every
/// run makes the same walk, unless <c>WALK_SEED</c> or <c>WALK_TAPS</c> is set.
/// </summary>
public sealed class Walk(PlayHost play, Presenter screen)
{
    const int TapsBetweenChecks = 50;
    const int MostPopups = 20;

    /// <summary>Creates the parameters with which the screen is opened.</summary>
    public Func<IPresenterElementsModel?> Elements { get; init; } = () => null;

    /// <summary>Closes a popup of this screen that the back key leaves open.</summary>
    public Action CloseOwnPopup { get; init; } = () => { };

    /// <param name="proof">Called now and then with all popups closed. It must tap something, and wait for the result.</param>
    public void Take(int taps, Action proof)
    {
        int seed = Setting("WALK_SEED") ?? 1;
        var random = new Random(seed);
        play.GoTo(screen, Elements());
        for (int tap = 1, last = Setting("WALK_TAPS") ?? taps; tap <= last; tap++)
        {
            try
            {
                Touch(random);
                ComeBack();
                if (tap % TapsBetweenChecks == 0)
                    Check(proof);
                if (play.Faults.FirstOrDefault() is { } fault)
                    throw new InvalidOperationException("An error has reached nobody.", fault);
            }
            catch (Exception error)
            {
                throw new InvalidOperationException($"WALK_SEED={seed} fails after {tap} taps. On screen: {play.Describe()}", error);
            }
        }
    }

    internal static int? Setting(string name) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } text ? int.Parse(text) : null;

    void Touch(Random random)
    {
        Vector2 Anywhere() => new(random.Next(-640, 640), random.Next(-360, 360));
        switch (random.Next(20))
        {
            case 0:
                play.Host.Loop.Input.ReportBackKey();
                break;
            case 1:
                play.Host.Drag(Anywhere(), Anywhere());
                break;
            default:
                play.Host.Tap(Anywhere());
                break;
        }
        play.Host.Run(random.Next(4) * 0.15);
    }

    /// <summary>Returns to the walk's screen if a tap has led to another one, and closes the popups there.</summary>
    void ComeBack()
    {
        if (play.Screen == screen)
            return;
        play.Settle();
        PopupController.RemoveAll();
        play.GoTo(screen, Elements());
    }

    /// <summary>
    /// Whether a detail page covers the list that has opened it, as a popup does. False on the detail screens, which have no list below.
    /// </summary>
    bool IsInDetail => screen is not (Presenter.CharaDetail or Presenter.SisterDetail) && play.Find<DetailView>() is not null;

    bool IsInEntrance => play.Find<GachaCharaGetAnimView>() is not null;

    /// <summary>Closes everything that is open, as a player can, and then calls <paramref name="proof"/>.</summary>
    void Check(Action proof)
    {
        play.Settle();
        // Wait longer: some rewards are shown in several steps.
        play.Host.Run(4);
        ComeBack();
        for (int i = 0; i < MostPopups && (PopupController.GetPopupLength() > 0 || IsInDetail || IsInEntrance); i++)
        {
            // The entrance of a character from the presents only ends with a tap.
            if (IsInEntrance)
            {
                play.Host.Tap(Vector2.Zero);
                play.Host.Run(2);
                continue;
            }
            play.Back();
            // A guide can only be closed on its last page.
            if (play.Find<PopupSubTutorialView>() is not null && play.Sees("RightArrow"))
                play.Tap("RightArrow");
            else
                CloseOwnPopup();
        }
        play.Host.Run(2);
        ComeBack();
        // While the platform's side menu is open, it covers everything.
        if (play.Sees("hideButton"))
            play.Tap("hideButton");
        proof();
    }
}
