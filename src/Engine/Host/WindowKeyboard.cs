/*
 * Passes SDL's keyboard and text events to the text field that PointerInput names as its target,
 * and tells SDL where that field is. Hear handles the events as they come; FollowFocus compares
 * the target with the field served so far and restarts text input when it has changed. Both share
 * the draft, the text still being composed, which has to be emptied when it is typed or the field
 * changes. Copied text goes to the system's clipboard through an event of the loop.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>Connects the focused text field with the keyboard, the system's input method and its clipboard.</summary>
sealed unsafe class WindowKeyboard
{
    readonly SDL_Window* window;
    readonly PointerInput input;
    /// <summary>
    /// The target at the last FollowFocus, null if there was none. Events go to the current target
    /// instead, which may already be another.
    /// </summary>
    ITextReceiver? served;
    string draft = "";
    SDL_Rect servedArea;

    public WindowKeyboard(SDL_Window* window, GameLoop loop)
    {
        this.window = window;
        input = loop.Input;
        loop.Clipboard.Copied += text => SDL_SetClipboardText(text);
    }

    public void Hear(SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Key(e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                draft = Marshal.PtrToStringUTF8((nint)e.edit.text) ?? "";
                input.TextTarget?.Compose(draft);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                // Emptied because the text is now final; a later loss of focus on macOS would
                // otherwise type the draft as well.
                draft = "";
                input.TextTarget?.Type(Marshal.PtrToStringUTF8((nint)e.text.text) ?? "");
                break;
            // macOS then drops the text that was being composed, without reporting it. The field would wait for it and ignore all keys.
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST when OperatingSystem.IsMacOS() && draft.Length > 0:
                input.TextTarget?.Type(draft);
                draft = "";
                break;
        }
    }

    /// <summary>Restarts the input method for each field, and keeps its candidates beside it, also while a popup is still growing.</summary>
    public void FollowFocus()
    {
        // Compared before the field is replaced, because text input is started further down, after
        // the area has been set.
        bool isNew = input.TextTarget != served;
        if (isNew)
        {
            served = input.TextTarget;
            draft = "";
            SDL_ClearComposition(window);
            SDL_StopTextInput(window);
        }
        if (served is Component { IsDestroyed: false } field)
            PlaceCandidates(AreaOf(field.Place));
        if (isNew && served is not null)
            SDL_StartTextInput(window);
    }

    void PlaceCandidates(SDL_Rect area)
    {
        // FollowFocus comes here even if nothing has moved, so SDL is told about changes only.
        if ((area.x, area.y, area.w, area.h) == (servedArea.x, servedArea.y, servedArea.w, servedArea.h))
            return;
        servedArea = area;
        SDL_SetTextInputArea(window, &area, 0);
    }

    SDL_Rect AreaOf(Place field)
    {
        int width;
        int height;
        SDL_GetWindowSize(window, &width, &height);
        // The field's own matrix applies first, then the one from stage to window. The size in
        // window coordinates is used, as SDL expects for this area.
        Matrix3x2 toWindow = field.World * StageRenderer.ToPixels(width, height);
        Vector2 middle = Vector2.Transform(field.Rect.Center, toWindow);
        // Abs is needed if the matrix flips an axis: a size of (100, -20) becomes (100, 20), and
        // around a middle of (300, 400) the area begins at (250, 390).
        Vector2 size = Vector2.Abs(Vector2.TransformNormal(field.Size, toWindow));
        return new SDL_Rect
        {
            x = (int)(middle.X - size.X / 2),
            y = (int)(middle.Y - size.Y / 2),
            w = (int)size.X,
            h = (int)size.Y,
        };
    }

    void Key(SDL_KeyboardEvent e)
    {
        ITextReceiver? field = input.TextTarget;
        // While text is composed, Enter, Escape and the arrows belong to the input method.
        if (field is { IsComposing: true })
            return;
        bool isCommand = (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        bool isShifted = (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
        // Editing keys come first and ignore Ctrl. Without a field they fall through, and Enter or
        // Tab then does nothing.
        if (field is not null && EditKeyOf(e.key, isShifted) is { } edit)
            field.Key(edit);
        else if (e.key == SDL_Keycode.SDLK_V && isCommand)
            field?.Type(SDL_GetClipboardText() ?? "");
        else if (e.key == SDL_Keycode.SDLK_A && isCommand)
            field?.Key(EditKey.All);
        else if ((e.key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK) && !e.repeat)
            input.ReportBackKey();
    }

    static EditKey? EditKeyOf(SDL_Keycode key, bool isShifted) =>
        key switch
        {
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => EditKey.Enter,
            SDL_Keycode.SDLK_BACKSPACE => EditKey.Backspace,
            SDL_Keycode.SDLK_DELETE => EditKey.Delete,
            SDL_Keycode.SDLK_LEFT => EditKey.Left,
            SDL_Keycode.SDLK_RIGHT => EditKey.Right,
            SDL_Keycode.SDLK_HOME => EditKey.Home,
            SDL_Keycode.SDLK_END => EditKey.End,
            SDL_Keycode.SDLK_TAB => isShifted ? EditKey.Previous : EditKey.Next,
            _ => null,
        };
}
