namespace VEM.Engine;

/// <summary>A marker that calls a public method of the nearest component that has it, on its own object or above.</summary>
public sealed class Signal : Marker, ITemplateLink
{
    Action? call;

    /// <summary>The name of the method.</summary>
    [FromTemplate]
    public string Call { get; set; } = null!;

    /// <summary>The argument for the method; null for a method without arguments.</summary>
    public string? Text { get; set; }

    void ITemplateLink.Link() => call ??= Find();

    protected internal override void Pass(ClipPlayer player) => (call ??= Find())();

    Action Find()
    {
        for (SceneObject? each = Object; each is not null; each = each.Parent)
        {
            foreach (Component component in each.Components)
            {
                if (component.GetType().GetMethod(Call, Text is null ? [] : [typeof(string)]) is not { IsStatic: false } method)
                    continue;
                if (method.ReturnType != typeof(void))
                    throw new FormatException($"A signal can't call {Call}: it returns something.");
                return Text is null
                    ? method.CreateDelegate<Action>(component)
                    : Bind(method.CreateDelegate<Action<string>>(component), Text);
            }
        }
        throw new FormatException($"Nothing above has a public method {Call}({(Text is null ? "" : "string")}).");
    }

    static Action Bind(Action<string> method, string text) => () => method(text);
}
