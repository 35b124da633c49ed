namespace VEM.Header;

/// <summary>The header's stamina plate.</summary>
public class StaminaView : Component
{
    [FromTemplate]
    VEMTextLabel stamina = null!;

    public void UpdateStamina(string value) => stamina.SetText(value);
}
