using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>The sound server of most Linux systems. SDL plays through it, but crashes if it has no output.</summary>
static unsafe class PulseServer
{
    const string Library = "libpulse.so.0";

    /// <summary>The state of a connection that can be used. Lower ones lead to it, higher ones follow its end.</summary>
    const int Ready = 4;

    /// <summary>Whether a server runs that has no output, not even the dummy that most servers add by themselves.</summary>
    public static bool LacksOutput()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return false;
        void* loop = pa_mainloop_new();
        void* context = pa_context_new(pa_mainloop_get_api(loop), null);
        bool? lacksOutput = null;
        if (pa_context_connect(context, null, 0, null) >= 0)
        {
            while (pa_context_get_state(context) < Ready && pa_mainloop_iterate(loop, 1, null) >= 0) { }
            if (pa_context_get_state(context) == Ready)
                pa_operation_unref(pa_context_get_server_info(context, &Read, &lacksOutput));
            while (lacksOutput is null && pa_context_get_state(context) == Ready && pa_mainloop_iterate(loop, 1, null) >= 0) { }
        }
        pa_context_disconnect(context);
        pa_context_unref(context);
        pa_mainloop_free(loop);
        return lacksOutput == true;
    }

    // SDL copies both names without a check.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Read(void* context, ServerInfo* info, bool?* lacksOutput) =>
        *lacksOutput = info is null || info->DefaultOutput is null || info->DefaultInput is null;

    /// <summary>The first fields of the library's structure.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct ServerInfo
    {
        public byte* User;
        public byte* Host;
        public byte* Version;
        public byte* Name;
        public int Format;
        public uint Rate;
        public byte Channels;
        public byte* DefaultOutput;
        public byte* DefaultInput;
    }

    [DllImport(Library)]
    static extern void* pa_mainloop_new();

    [DllImport(Library)]
    static extern void* pa_mainloop_get_api(void* loop);

    [DllImport(Library)]
    static extern int pa_mainloop_iterate(void* loop, int waits, int* result);

    [DllImport(Library)]
    static extern void pa_mainloop_free(void* loop);

    [DllImport(Library)]
    static extern void* pa_context_new(void* api, byte* name);

    [DllImport(Library)]
    static extern int pa_context_connect(void* context, byte* server, int flags, void* spawning);

    [DllImport(Library)]
    static extern int pa_context_get_state(void* context);

    [DllImport(Library)]
    static extern void* pa_context_get_server_info(
        void* context,
        delegate* unmanaged[Cdecl]<void*, ServerInfo*, bool?*, void> read,
        bool?* lacksOutput
    );

    [DllImport(Library)]
    static extern void pa_operation_unref(void* operation);

    [DllImport(Library)]
    static extern void pa_context_disconnect(void* context);

    [DllImport(Library)]
    static extern void pa_context_unref(void* context);
}
