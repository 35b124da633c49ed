namespace VEM.Widgets;

/// <summary>One of several choices. It starts unselected, and its group selects it.</summary>
public class VEMRadioButton : SelectButton
{
    protected override void Start()
    {
        SetSelected(false);
        IsOver = false;
    }
}

/// <summary>A choice that also recolours other labels and a picture. If it is selected before its first frame, it stays selected.</summary>
public sealed class VEMRadioSwitchButton : VEMRadioButton
{
    [FromTemplate(Optional = true)]
    List<VEMTextLabel> textList = [];

    [FromTemplate(Optional = true)]
    Image? valueImage;

    bool isDirty;

    public VEMRadioSwitchButton()
    {
        PushAnim = true;
        TextColors = [new SKColor(40, 71, 128), SKColors.White];
    }

    public override void SetSelected(bool value)
    {
        base.SetSelected(value);
        isDirty = true;
    }

    protected override void ShowSelected()
    {
        base.ShowSelected();
        int state = IsSelected ? 1 : 0;
        foreach (VEMTextLabel label in textList)
        {
            if (state < materials.Length)
                label.SetFontMaterial(materials[state]);
            label.SetColor(TextColors[state]);
        }
        if (valueImage is not null)
            valueImage.Color = TextColors[state];
    }

    protected override void Start()
    {
        if (!isDirty)
            base.Start();
    }
}
