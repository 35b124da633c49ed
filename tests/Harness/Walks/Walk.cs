using System.Numerics;
using VEM.Character;
using VEM.Core;
using VEM.Engine;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Title;

namespace VEM.Harness;

/// <summary>
/// Taps, drags and presses the back key anywhere on a screen and its popups. Whatever happens, the screen must answer
/// afterwards. Every run takes the same walk, unless <c>WALK_SEED</c> or <c>WALK_TAPS</c> asks for another.
/// </summary>
public sealed class Walk(PlayHost play, Presenter screen)
{
    const int TapsBetweenChecks = 50;
    const int MostPopups = 20;

    /// <summary>Makes what the screen is opened with.</summary>
    public Func<IPresenterElementsModel?> Elements { get; init; } = () => null;

    /// <summary>Closes a popup of this screen that the back key leaves open.</summary>
    public Action CloseOwnPopup { get; init; } = () => { };

    /// <param name="proof">Called now and then with all popups closed: taps something, and waits for what that must bring.</param>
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
                play.Host.Loop.Input.ReportBack();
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

    /// <summary>Where the walk has led may have popups of its own.</summary>
    void ComeBack()
    {
        if (play.Screen == screen)
            return;
        play.Settle();
        PopupController.RemoveAll();
        play.GoTo(screen, Elements());
    }

    /// <summary>A detail page lies over the list that has opened it, as a popup does.</summary>
    bool IsInDetail => screen is not (Presenter.CharaDetail or Presenter.SisterDetail) && play.Find<DetailView>() is not null;

    /// <summary>Closes whatever is open, as a player can.</summary>
    void Check(Action proof)
    {
        play.Settle();
        // Some things are handed over in several steps.
        play.Host.Run(4);
        ComeBack();
        for (int i = 0; i < MostPopups && (PopupController.GetPopupLength() > 0 || IsInDetail); i++)
        {
            play.Back();
            // Guides close after their last page.
            if (play.Find<PopupSubTutorialView>() is not null && play.Sees("RightArrow"))
                play.Tap("RightArrow");
            else
                CloseOwnPopup();
        }
        play.Host.Run(2);
        ComeBack();
        // The platform's drawer lies over everything while it is open.
        if (play.Sees("hideButton"))
            play.Tap("hideButton");
        proof();
    }
}
