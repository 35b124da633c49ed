using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace VEM.Engine;

/// <summary>The native window. It draws with OpenGL, reports touches and keys, and controls the frame rate.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>For Skia's internal pictures: glyphs, layers, and copies of pictures that no <see cref="TextureMemory"/> manages.</summary>
    const long SkiaMemory = 96 << 20;

    /// <summary>
    /// A Japanese font takes 80 KB for each size and outline. Skia doesn't count this memory, and text that changes its size needs a new
    /// font size in every frame.
    /// </summary>
    const int FontSizesKept = 64;

    static readonly TimeSpan quickFrame = TimeSpan.FromMilliseconds(16);

    /// <summary>Every sixth slow frame also warms up a shader. Otherwise all of them would be created in the middle of a battle.</summary>
    const int SlowWarmUp = 6;

    /// <summary>If the system's clock is this many seconds ahead of the stopwatch, the machine has been asleep.</summary>
    const double ShortestSleep = 5;

    /// <summary>Wayland doesn't tell programs that their window is minimised, only that nobody sees it.</summary>
    const SDL_WindowFlags Hidden = SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    readonly GameLoop loop;
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly WindowPlacement placement;
    readonly ScreenSaver screenSaver = new();
    readonly WindowKeyboard keyboard;
    readonly GRContext graphics;
    readonly TextureMemory textures;
    readonly SoftwareOpenGL? software;
    readonly FramePace pace;
    readonly SpareMemory spareMemory;
    readonly YoungGarbage youngGarbage = new();
    readonly StageRenderer renderer;
    readonly ChangedFrames? changes;
    readonly ShaderWarmUp warmUp = new();
    GRBackendRenderTarget? target;
    SKSurface? surface;
    (int Width, int Height) size;
    readonly Stopwatch time = Stopwatch.StartNew();
    double lastFrame;
    DateTime lastMoment = DateTime.UtcNow;
    bool isSeen = true;
    volatile bool open = true;

    /// <param name="bounds">The place from an earlier run. If it is null, the window has the size of the stage.</param>
    /// <exception cref="PlatformNotSupportedException">There is no display, or it has no OpenGL.</exception>
    public GameWindow(GameLoop loop, string title, WindowBounds? bounds = null)
    {
        this.loop = loop;
        // Text fields show the composed text themselves. The list of candidates is shown by the system.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        // Otherwise each tap of a pen would be reported twice, also as that of a finger.
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        // Linux shows the name in its volume control, and finds the window's icon by the identifier.
        SDL_SetAppMetadata(title, Application.Version, "local.pelloran");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new PlatformNotSupportedException($"No display: {SDL_GetError()}");
        X11EventTimes.Keep();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        // Otherwise macOS provides OpenGL 2.1, for which some shaders don't compile.
        if (OperatingSystem.IsMacOS())
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        }
        SoftwareOpenGL.Prepare();
        float scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        window = SDL_CreateWindow(
            title,
            bounds?.Width ?? (int)(Stage.Size.X * scale),
            bounds?.Height ?? (int)(Stage.Size.Y * scale),
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
        );
        if (window is null)
            throw new PlatformNotSupportedException($"No window: {SDL_GetError()}");
        SDL_SetWindowMinimumSize(window, 640, 360);
        placement = new WindowPlacement(window, bounds);
        keyboard = new WindowKeyboard(window, loop);
        context = SDL_GL_CreateContext(window);
        if (context is null)
            throw new PlatformNotSupportedException($"No OpenGL: {SDL_GetError()}");
        bool isSoftware = SoftwareOpenGL.IsInUse();
        pace = new FramePace(window, isSynchronised: !isSoftware);
        bool keepsPicture = isSoftware && ChangedFrames.ArePossible(window);
        GRGlInterface? functions = GRGlInterface.Create(name => FunctionNamed(name, isSoftware));
        graphics = GRContext.CreateGl(functions) ?? throw new PlatformNotSupportedException("The display's OpenGL is too old.");
        graphics.SetResourceCacheLimit(SkiaMemory);
        SKGraphics.SetFontCacheCountLimit(FontSizesKept);
        software = isSoftware ? new SoftwareOpenGL(graphics) : null;
        loop.Textures = textures = new TextureMemory(graphics)
        {
            IsSoftware = isSoftware,
            Uploader = software?.Uploader ?? new TextureUploader(graphics),
        };
        spareMemory = new SpareMemory(loop, textures);
        loop.LongWork = TimeSpan.FromMilliseconds(6);
        renderer = new StageRenderer(loop.Stage) { FirstDrawBudget = { Time = TimeSpan.FromMilliseconds(4) } };
        changes = keepsPicture ? new ChangedFrames(renderer, textures) : null;
    }

    /// <summary>
    /// Shows a message without a game, and waits until it is closed. Does nothing without a display, or if SDL can't be loaded.
    /// </summary>
    public static void ShowMessage(string title, string text)
    {
        try
        {
            if (!OperatingSystem.IsLinux() || !MessageWindow.Show(title, text))
                SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
        }
        catch (DllNotFoundException)
        {
            // The caller may be reporting just this.
        }
    }

    /// <summary>The place of the window when it was closed.</summary>
    public WindowBounds Bounds => placement.Bounds;

    /// <summary>
    /// Shows an icon in the desktop's bar, as soon as it has been read: the first picture doesn't wait for it. Windows and macOS take the
    /// program's own.
    /// </summary>
    /// <param name="icon">Any picture, or a Windows icon. It is disposed of afterwards.</param>
    public void SetIcon(Stream icon) =>
        Task.Run(() =>
            {
                SKBitmap bitmap = ReadIcon(icon);
                loop.Context.Post(_ => ShowIcon(bitmap), null);
            })
            .Forget();

    void ShowIcon(SKBitmap bitmap)
    {
        SDL_Surface* surface = SDL_CreateSurfaceFrom(
            bitmap.Width,
            bitmap.Height,
            SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            bitmap.GetPixels(),
            bitmap.RowBytes
        );
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
        bitmap.Dispose();
    }

    static SKBitmap ReadIcon(Stream icon)
    {
        using (icon)
        {
            using var codec = SKCodec.Create(icon);
            var form = codec.Info with { ColorType = SKColorType.Rgba8888, AlphaType = SKAlphaType.Unpremul };
            return SKBitmap.Decode(codec, form);
        }
    }

    static nint FunctionNamed(string name, bool isSoftware) =>
        name switch
        {
            // With GLX, Skia crashes if it gets the addresses of EGL functions.
            ['e', 'g', 'l', ..] => 0,
            "glLinkProgram" when isSoftware => ShaderMemory.SparingLink(SDL_GL_GetProcAddress(name)),
            _ => SDL_GL_GetProcAddress(name),
        };

    /// <summary>
    /// Whether the window acts as if it were minimised. Scripts need this, because a virtual screen has no desktop that could minimise it.
    /// </summary>
    public bool ActsMinimised { get; set; }

    /// <summary>How long the last frame took, without waiting.</summary>
    public FrameCost LastFrame { get; private set; }

    /// <summary>Called after each frame has been drawn, while its surface is still current.</summary>
    public event Action<SKSurface>? Drawn;

    /// <summary>Called when the window is minimised or covered, and when it can be seen again.</summary>
    public event Action? Paused;

    /// <inheritdoc cref="Paused"/>
    public event Action? Resumed;

    public void Close() => open = false;

    /// <summary>Runs the game until the window is closed.</summary>
    public void Run()
    {
        TimeSinceLastFrame();
        var self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&WhileResized, GCHandle.ToIntPtr(self));
        while (open)
        {
            var meter = new FrameMeter();
            double passed = TimeSinceLastFrame();
            ReadEvents();
            Frame(ref meter, passed);
        }
        SDL_RemoveEventWatch(&WhileResized, GCHandle.ToIntPtr(self));
        self.Free();
        placement.End();
        // What the program still has to finish should not be visible.
        SDL_HideWindow(window);
    }

    void Frame(ref FrameMeter meter, double passed)
    {
        loop.Frame(passed);
        meter.EndGame();
        bool wasSeen = isSeen;
        isSeen = !ActsMinimised && (SDL_GetWindowFlags(window) & Hidden) == 0;
        if (isSeen != wasSeen)
            (isSeen ? Resumed : Paused)?.Invoke();
        if (isSeen)
            Draw(ref meter, wasSeen);
        screenSaver.Follow(isSeen);
        placement.Follow();
        loop.EndFrame();
        textures.Tidy(loop.RealTime.Now);
        spareMemory.Tidy(isSeen);
        youngGarbage.Tidy(meter.Elapsed);
        LastFrame = meter.End();
        pace.Wait(loop.TargetFrameRate, isSeen);
    }

    /// <summary>
    /// While the player moves or resizes the window, Windows and macOS don't return from reading events. They request frames here instead.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool WhileResized(nint self, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == 1)
        {
            var window = (GameWindow)GCHandle.FromIntPtr(self).Target!;
            var meter = new FrameMeter();
            window.Frame(ref meter, window.TimeSinceLastFrame());
        }
        return true;
    }

    /// <summary>On some systems the stopwatch stops while the machine is asleep.</summary>
    double TimeSinceLastFrame()
    {
        double now = time.Elapsed.TotalSeconds;
        DateTime moment = DateTime.UtcNow;
        double passed = now - lastFrame;
        double slept = (moment - lastMoment).TotalSeconds - passed;
        (lastFrame, lastMoment) = (now, moment);
        if (slept <= ShortestSleep)
            return passed;
        WebRequest.ForgetConnections();
        return passed + slept;
    }

    /// <param name="isKept">Whether the last frame was drawn, too.</param>
    void Draw(ref FrameMeter meter, bool isKept)
    {
        long begun = Stopwatch.GetTimestamp();
        int width;
        int height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width <= 0 || height <= 0)
            return;
        if (surface is null || size != (width, height))
            MakeSurface(width, height);
        // Not in the first frame, and not after a slow one. But on a slow machine all frames are slow.
        if (loop.FrameCount > 1 && (LastFrame.Total < quickFrame || loop.FrameCount % SlowWarmUp == 0))
        {
            isKept &= warmUp.IsOver;
            warmUp.Step(surface!);
        }
        if (changes is null)
            renderer.Draw(surface!.Canvas, width, height);
        else
            changes.Draw(surface!.Canvas, width, height, isKept);
        meter.EndDrawing();
        surface.Flush();
        graphics.Flush();
        software?.AfterFrame(textures.Freed);
        Drawn?.Invoke(surface);
        long handedOver = Stopwatch.GetTimestamp();
        SDL_GL_SwapWindow(window);
        pace.NoteShown(Stopwatch.GetElapsedTime(begun));
        // A graphics card works in the background, so the remaining time is only the wait for the display.
        if (software is null)
            meter.LeaveOut(since: handedOver);
        meter.EndGraphics();
    }

    void MakeSurface(int width, int height)
    {
        const uint rgba8 = 0x8058;
        surface?.Dispose();
        target?.Dispose();
        size = (width, height);
        textures.PixelScale = StageRenderer.ToPixels(width, height).M11;
        // Where the desktop enlarges everything, a hand that moves as far passes more pixels.
        loop.Input.UnitsPerPixel = SDL_GetWindowDisplayScale(window) / textures.PixelScale;
        target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, rgba8));
        surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    void ReadEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            screenSaver.Hear(e.Type);
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    open = false;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MOVED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                    placement.Moved();
                    break;
                case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED:
                    loop.Sound.Connect();
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN
                or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.which != SDL_TOUCH_MOUSEID:
                    if (PhaseOf(e.button) is { } phase)
                        loop.Input.Report(0, phase, OnStage(e.button.x, e.button.y), age: AgeOf(e.button.timestamp));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                    loop.Input.Report(0, TouchPhase.Move, OnStage(e.motion.x, e.motion.y));
                    break;
                // The mouse has left the window, unless a drag continues outside of it.
                case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when loop.Input.Touches.Count == 0:
                    loop.Input.Report(0, TouchPhase.Move, Stage.Size * 2);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    loop.Input.Report(
                        0,
                        TouchPhase.Wheel,
                        OnStage(e.wheel.mouse_x, e.wheel.mouse_y),
                        wheel: new Vector2(e.wheel.x, e.wheel.y)
                    );
                    break;
                // Touchpads already send mouse events.
                case SDL_EventType.SDL_EVENT_FINGER_DOWN
                or SDL_EventType.SDL_EVENT_FINGER_UP
                or SDL_EventType.SDL_EVENT_FINGER_MOTION
                or SDL_EventType.SDL_EVENT_FINGER_CANCELED when e.tfinger.touchID != SDL_MOUSE_TOUCHID:
                    Finger(e.tfinger, e.Type);
                    break;
                default:
                    keyboard.Hear(e);
                    break;
            }
        }
        keyboard.FollowFocus();
    }

    void Finger(SDL_TouchFingerEvent e, SDL_EventType type)
    {
        int width;
        int height;
        SDL_GetWindowSize(window, &width, &height);
        TouchPhase phase = type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => TouchPhase.Down,
            SDL_EventType.SDL_EVENT_FINGER_UP => TouchPhase.Up,
            SDL_EventType.SDL_EVENT_FINGER_CANCELED => TouchPhase.Cancel,
            _ => TouchPhase.Move,
        };
        loop.Input.Report((int)((ulong)e.fingerID % 1000) + 1, phase, OnStage(e.x * width, e.y * height), age: AgeOf(e.timestamp));
    }

    /// <summary>Returns how many seconds ago an event has happened. While a slow frame is drawn, events wait.</summary>
    static double AgeOf(ulong timestamp) => Math.Max(0, ((long)SDL_GetTicksNS() - (long)timestamp) / 1e9);

    /// <returns>Null for the wheel and the thumb buttons, which have no function.</returns>
    static TouchPhase? PhaseOf(SDL_MouseButtonEvent button) =>
        (button.button, (bool)button.down) switch
        {
            (SDL_BUTTON_LEFT, true) => TouchPhase.Down,
            (SDL_BUTTON_LEFT, false) => TouchPhase.Up,
            (SDL_BUTTON_RIGHT, false) => TouchPhase.SecondaryClick,
            _ => null,
        };

    Vector2 OnStage(float x, float y)
    {
        int width;
        int height;
        SDL_GetWindowSize(window, &width, &height);
        Matrix3x2.Invert(StageRenderer.ToPixels(Math.Max(1, width), Math.Max(1, height)), out Matrix3x2 back);
        return Vector2.Transform(new Vector2(x, y), back);
    }

    public void Dispose()
    {
        renderer.Dispose();
        warmUp.Dispose();
        loop.Textures = null;
        textures.Dispose();
        software?.Dispose();
        surface?.Dispose();
        target?.Dispose();
        graphics.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
